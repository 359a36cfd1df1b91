global using XUtils;
