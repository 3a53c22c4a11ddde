import { defineConfig } from 'vite';

export default defineConfig({
  publicDir: false,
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
