let moments = 0;

/** Tells what came before what. No clock can: a member may set it back, and the next payment would seem an old one. */
export const moment = () => ++moments;
