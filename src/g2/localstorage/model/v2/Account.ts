/** The same as in model 1. */
export { Account } from '../v1/Account';
