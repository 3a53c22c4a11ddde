import type { ClientConfig } from '../src/core/app/ClientConfig';

/** The client's settings, the file "config.json". */
export const clientConfig: ClientConfig = {
  lang: 'lang/zh.json',
  assets: ['font/num_1.fnt'],
  data_assets: ['data.json'],
  bgColor: '#100b22',
  soundEnable: true,
  musicEnable: true,
  guideTimeCfg: [5, 5],
};
