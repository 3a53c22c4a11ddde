import { readFileSync } from 'node:fs';
import { basename } from 'node:path';
import { defineConfig, type Plugin } from 'vite';

const LICENCES = 'licences.txt';

/** The builder lists the libraries. Fonts and pictures also have to name their authors and licences. */
const creditArt = (): Plugin => ({
  name: 'credit-art',
  generateBundle: {
    order: 'post',
    handler(_options, bundle) {
      const list = bundle[LICENCES];
      if (list?.type !== 'asset') throw new Error(`the builder has not written ${LICENCES}`);
      const read = (file: string | URL) => readFileSync(file, 'utf8').trim();
      const fonts = new Set(
        [...this.getModuleIds()].flatMap((id) => /^.*\/@fontsource\/[^/]+/.exec(id) ?? []),
      );
      const notices = [...fonts].map((folder) => `## ${basename(folder)}\n\n${read(`${folder}/LICENSE`)}\n`);
      list.source = [
        String(list.source),
        ...notices,
        read(new URL('art/CREDITS.md', import.meta.url)),
        '',
      ].join('\n');
    },
  },
});

export default defineConfig({
  // The build may lie in any folder of a web server.
  base: './',
  publicDir: false,
  plugins: [creditArt()],
  server: {
    fs: {
      deny: [
        '.env',
        '.env.*',
        '*.{crt,pem}',
        '**/.git/**',
        // `SAVES_FOLDER`, wherever it is, and the saves in files of earlier versions.
        '**/game-saves/**',
        '**/{accounts,players,shared,world}/*.json*',
      ],
    },
  },
  build: {
    outDir: '.cache/program',
    emptyOutDir: true,
    target: 'es2021',
    chunkSizeWarningLimit: 4000,
    license: { fileName: LICENCES },
    rolldownOptions: {
      input: ['index.html', 'gallery.html'],
      // Names of numbers, such as those of texts, cost nothing.
      optimization: { inlineConst: { mode: 'all' } },
      output: {
        // Pools, messages and the console tell classes by their names.
        keepNames: true,
        minify: {
          compress: { keepNames: { class: true, function: false } },
          mangle: { keepNames: { class: true, function: false }, toplevel: true },
        },
      },
    },
  },
});
