export default {
  export: {
    title: "Terminer l'installation",
    share: {
      headline: 'Partager le réseau',
      description: "Envoyez le réseau à d'autres personnes, pour qu'elles puissent aussi l'utiliser",
    },
    control: {
      headline: 'Passer en mode commande',
      description: "Restez dans ce réseau pour le tester et l'utiliser vous-même",
    },
    leave: {
      headline: 'Quitter le réseau',
      description: 'Ouvrez un autre réseau ou créez-en un nouveau',
    },
  },
  empty: {
    title: "Il n'y a pas encore d'appareils.\nAjoutez le premier !",
    add: 'Ajouter un appareil',
  },
};
