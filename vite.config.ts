import { defineConfig } from 'vite';

export default defineConfig({
  publicDir: false,
  server: {
    // The last pattern stands for saves and password hashes, in whatever folder they are kept.
    fs: { deny: ['.env', '.env.*', '*.{crt,pem}', '**/.git/**', '**/{accounts,players,world}/*.json*'] },
  },
  build: {
    outDir: 'dist',
    emptyOutDir: true,
    target: 'es2022',
    chunkSizeWarningLimit: 4000,
    rolldownOptions: {
      input: ['index.html', 'gallery.html'],
      // Screens and handlers are found by their class names.
      output: { keepNames: true },
    },
  },
});
