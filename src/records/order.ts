/** An online order. */
export interface OrderRecord {
  code?: string;
  status?: string;
}
