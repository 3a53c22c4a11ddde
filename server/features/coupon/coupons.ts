import { COUPONS } from '../../../content/coupons';
import { mailTypeKey } from '../../../src/defs/enums/mail';
import { text } from '../../services/input';
import { refuse } from '../../services/refuse';
import { type Feature, keepsake } from '../Feature';
import { postMail } from '../mail/mails';

const usedOf = keepsake<string[]>('coupons', () => []);

/** Gift codes bring a letter. Blanks around a code and the case of its letters do not matter. */
export const coupons: Feature = {
  answers: {
    a_coupon_use(call, { code }) {
      const { player } = call;
      const typed = text(code, 1000).trim().toUpperCase() || refuse('cdKeyNull');
      const items = COUPONS.get(typed) ?? refuse('noCdKey');
      if (usedOf(player).includes(typed)) refuse('cdKeyRedeemed');
      usedOf(player).push(typed);
      postMail(call, { type: mailTypeKey.coupon, items: { ...items } });
      return {};
    },
  },
};
