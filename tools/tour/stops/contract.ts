import { contractId } from '../../../content/tables/contract';
import { master, type Stops } from '../Stop';

const FEATHER = 52;

export default {
  'a contract rises by levels and stars, and is replaced': master
    .has([FEATHER, 500], [contractId(0, 0, 1), 1], [contractId(1, 4, 50), 1])
    .tap('Role')
    .photo('hero')
    .tap('Contract')
    .photo('contract')
    .tap('Upgrade')
    .spends(FEATHER)
    .combat()
    .tap('UpStar')
    .photo('star')
    .tap(['ContractUpStar', 'UpStar'])
    .combat()
    .gone('ContractUpStar')
    .tap('Replace')
    .photo('offers')
    .tap(['m_grp_ChooseEquip', 'Choose'])
    .combat()
    .see('等级已达上限')
    .photo('top'),
} satisfies Stops;
