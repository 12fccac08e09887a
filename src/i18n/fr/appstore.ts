/**
 * Provides the French store listing: a long and a short description, release notes and eight image
 * captions. The long description is a template literal, so its line breaks, blank lines and dashes
 * are part of the text, and indenting its lines to match the code would add visible spaces. The
 * release notes get the same effect from \n escapes in an ordinary string. They send readers to «
 * Quoi de neuf ? », which is the title set in changelog/index.ts, so the two have to change
 * together.
 */
export default {
  description: `Orvanta Linvo Mesh réunit vos lumières, vos meubles et vos interrupteurs dans une seule appli.

TOUT COMMANDER D'UN SIMPLE TOUCHER
- Allumez, éteignez et tamisez vos lumières, choisissez leur blanc et leur couleur
- Commandez des pièces et des groupes entiers à la fois
- Enregistrez vos ambiances préférées comme scènes
- Laissez les programmes allumer et éteindre vos appareils

VOTRE MAISON CONFIGURÉE EN QUELQUES MINUTES
- Ajoutez les appareils pas à pas, sans aucun outil
- Choisissez ce que commandent vos interrupteurs, télécommandes et capteurs
- Partagez votre réseau avec votre famille

FIABLE ET SÛR
- Fonctionne en Bluetooth Mesh, sans Internet ni cloud
- Tous les messages sont chiffrés
- Verrouillez l'appli avec un PIN pour protéger votre réseau

PLUS ENCORE AVEC LA PASSERELLE
Connectez votre réseau à Linvo Cloud avec le Linvo Mesh Gateway et commandez vos appareils à la voix avec Amazon Alexa.

Pour utiliser cette appli, il vous faut des appareils d'ORVANTA ou de l'un de nos partenaires.`,
  description_short: 'Lumières, meubles et interrupteurs dans une seule appli',
  release_notes:
    "Bonjour !\nMerci d'utiliser Orvanta Linvo Mesh. Cette version rend l'appli plus rapide et plus fiable.\nToutes les nouveautés sont dans l'appli, sous « Quoi de neuf ? ».",
  images: {
    img1: "Commandez votre maison d'un simple toucher",
    img2: 'La bonne ambiance à chaque instant',
    img3: "Toutes vos pièces en un coup d'œil",
    img4: 'Les couleurs et les blancs que vous aimez',
    img5: 'Les programmes travaillent pour vous',
    img6: 'Ajoutez vos appareils pas à pas',
    img7: 'Des interrupteurs et des capteurs qui font ce que vous voulez',
    img8: 'Commande vocale avec Amazon Alexa',
  },
};
