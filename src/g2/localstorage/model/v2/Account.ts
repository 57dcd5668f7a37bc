/** The same as in model 1. */
export { Account } from 'g2/localstorage/model/v1/Account';
