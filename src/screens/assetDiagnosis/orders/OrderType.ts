/** The two lists of orders: still open, and completed. */
export enum OrderType {
  Confing = 0,
  Finish = 1,
}
