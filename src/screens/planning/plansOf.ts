/** The subject under which a customer's plans are saved and read, one after the other. */
export const plansOf = (customerId: number | string) => `plans of ${customerId}`
