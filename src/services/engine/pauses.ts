export { pauses } from '@/basics/pauses';
