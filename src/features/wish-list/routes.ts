export {};

declare module '@/navigation/routes' {
  interface Routes {
    my_account_wishlistdetail: undefined;
  }
}
