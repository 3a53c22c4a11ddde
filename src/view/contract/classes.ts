export { ContractChoose } from './ContractChoose';
export { ContractChooseItem } from './ContractChooseItem';
export { ContractUpStar } from './ContractUpStar';
export { RoleContract } from './RoleContract';
