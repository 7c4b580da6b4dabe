/** The two lists of orders: those an expert works on or waits for, and those that are done. */
export enum OrderType {
  Confing = 0,
  Finish = 1,
}
