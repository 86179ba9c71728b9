/** Phones have no wheel. */
export function useWheel(_onTurn: (turn: WheelTurn) => void) {}

export interface WheelTurn {
  /** below 0 away from the user */
  deltaY: number;
  /** where the pointer is, in the window */
  x: number;
  y: number;
}
