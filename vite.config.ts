import { defineConfig } from 'vite';

export default defineConfig({
  // The build may lie in any folder of a web server.
  base: './',
  publicDir: false,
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
