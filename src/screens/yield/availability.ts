type Product = {
  status?: string | null;
  totalFunding?: string | null;
  maxTotalFunding?: string | null;
};

export const isFull = ({ totalFunding, maxTotalFunding }: Product) =>
  Boolean(totalFunding) && totalFunding === maxTotalFunding;

/** Whether a product takes subscriptions. */
export const isOpen = (product: Product) => product.status === 'fundraising' && !isFull(product);
