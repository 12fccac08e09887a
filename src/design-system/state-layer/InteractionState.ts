/** What a person is doing with a control. */
export enum InteractionState {
  default = 0,
  hover = 1,
  focus = 2,
  press = 3,
  drag = 4,
}
