export { retryDelays } from '@/basics/retry-delays';
