namespace Nimbrook;

/// <summary>Cells with the same group lie under one fog. Saves and maps use the names.</summary>
public enum FogGroupID
{
    NONE, A0, B0,
    A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z,
    A2, B2, C2, D2, E2, F2, G2, H2, I2, J2, K2, L2, M2, N2, O2, P2, Q2, R2, S2, T2, U2, V2, W2, X2, Y2, Z2,
    A3, B3, C3, D3, E3, F3, G3, H3, I3, J3, K3, L3, M3, N3, O3, P3, Q3, R3, S3, T3, U3, V3, W3, X3, Y3, Z3,
    Key_A, Key_B, Key_C, Key_D, Key_E, Key_F, Key_G, Key_H, Key_I, Key_J, Key_K, Key_L, Key_M, Key_N, Key_O,
    A4, B4, C4, D4, E4, F4, G4, H4, I4, J4, K4, L4, M4, N4, O4, P4, Q4, R4, S4, T4, U4, V4, W4, X4, Y4, Z4,
    A5, B5, C5, D5, E5, F5, G5, H5, I5, J5, K5, L5, M5, N5, O5, P5, Q5, R5, S5, T5, U5, V5, W5, X5, Y5, Z5,
    A6, B6, C6, D6, E6, F6, G6, H6, I6, J6, K6, L6, M6, N6, O6, P6, Q6, R6, S6, T6, U6, V6, W6, X6, Y6, Z6,
    MF1, MF2, MF3, MF4, MF5, MF6, MF7, MF8, MF9, MF10, MF11, MF12, MF13, MF14, MF15, MF16, MF17, MF18, MF19, MF20, MF21,
    MF22, MF23, MF24, MF25, MF26, MF27, MF28, MF29, MF30, MF31, MF32, MF33, MF34, MF35, MF36, MF37, MF38, MF39, MF40, MF41,
    MF42, MF43, MF44, MF45, MF46, MF47, MF48, MF49, MF50, MF51, MF52, MF53, MF54, MF55, MF56, MF57, MF58, MF59, MF60, MF61,
    MF62, MF63, MF64, MF65, MF66, MF67, MF68, MF69, MF70,
    Key_P, Key_Q, Key_R, Key_S, Key_T, Key_U, Key_V, Key_W, Key_X, Key_Y, Key_Z,
    DI1, DI2, DI3, DI4, DI5, DI6, DI7, DI8, DI9, DI10, DI11, DI12, DI13, DI14, DI15, DI16, DI17, DI18, DI19, DI20, DI21,
    DI22, DI23, DI24, DI25, DI26, DI27, DI28, DI29, DI30, DI31, DI32, DI33, DI34, DI35, DI36, DI37, DI38, DI39, DI40, DI41,
    DI42, DI43, DI44, DI45,
    DIG1, DIG2, DIP1, DIP2,
    Event_A, Event_B, Event_C, Event_D, Event_E, Event_F, Event_G, Event_H, Event_I, Event_J,
    Portal,
}
