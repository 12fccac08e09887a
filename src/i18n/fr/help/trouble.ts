export default {
  title: 'Quelque chose ne marche pas ?',
  subtitle: 'Une lumière reste éteinte, un interrupteur ne fait rien',
  description1: {
    text: `# Une lumière reste éteinte
1: **A-t-elle du courant ?** Cherchez un interrupteur mural ordinaire ou une prise coupée, et vérifiez le disjoncteur. Votre lumière a besoin de courant en permanence.
2: **Allumez-la dans l'appli.** Si elle éclaire maintenant, rien n'est cassé : elle était éteinte ou très tamisée.
3: **L'appli la dit injoignable ?** Approchez-vous de la lumière. Si cela aide, elle est trop loin de vos autres appareils, comme l'explique la page **Portée**.
4: **L'appli la dit allumée ?** Vérifiez alors l'ampoule, ou la fiche de la lumière dans son boîtier.

Toujours rien ? Coupez son courant, rétablissez-le et attendez quelques secondes.

# Un interrupteur ou une télécommande ne fait rien
1: Passez en mode installation et ouvrez l'onglet **Appareils**.
2: Ouvrez l'appareil. S'il n'est connecté à rien, choisissez ce qu'il commande.
3: Ouvrez son menu et touchez **Vérifier la pile**.
4: Rapprochez-le de vos lumières et réessayez.

# Tous les appareils sont injoignables
- Activez le Bluetooth sur votre téléphone et autorisez l'appli à l'utiliser.
- Vérifiez qu'au moins un appareil sur secteur près de vous a du courant.
- Fermez l'appli et rouvrez-la.

# Un nouvel appareil n'est pas dans la liste
La page **Ajouter un appareil** vous dit quoi vérifier. Un appareil qui a déjà servi doit d'abord être réinitialisé, comme l'explique la page **Réinitialiser un appareil**.`,
  },
};
