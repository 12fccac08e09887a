export default {
  title: 'Connexion plus rapide disponible',
  hint: "Mettez à jour les réglages de connexion de vos appareils, pour qu'ils réagissent plus vite et de façon plus fiable.",
  button: 'Optimiser le réseau',
};
