/**
 * Holds the Italian store listing: long and short description, release notes and picture captions.
 * The long description is a template literal, so its line breaks and blank lines are part of the
 * text; indenting the continuation lines to match the code would put those spaces into the
 * listing. The release notes mark their breaks with \n instead. They name no version and send the
 * reader to a section of the app by its title, so that quoted title has to agree with the one the
 * app displays.
 */
export default {
  description: `Orvanta Linvo Mesh riunisce luci, mobili e interruttori in un'unica app.

CONTROLLA TUTTO CON UN TOCCO
- Accendi, spegni e regola le luci, scegli il tono di bianco e il colore
- Controlla stanze e gruppi interi insieme
- Salva le tue atmosfere preferite come scene
- Lascia che i programmi accendano e spengano i dispositivi

LA TUA CASA PRONTA IN POCHI MINUTI
- Aggiungi i dispositivi passo dopo passo, senza attrezzi
- Scegli che cosa controllano interruttori, telecomandi e sensori
- Condividi la rete con la tua famiglia

AFFIDABILE E SICURA
- Funziona via Bluetooth Mesh, senza Internet né cloud
- Tutti i messaggi sono cifrati
- Blocca l'app con un PIN per proteggere la rete da modifiche

DI PIÙ CON IL GATEWAY
Connetti la tua rete a Linvo Cloud con il Linvo Mesh Gateway e controlla i dispositivi con la voce grazie ad Amazon Alexa.

Per usare questa app servono dispositivi ORVANTA o di uno dei nostri partner.`,
  description_short: "Luci, mobili e interruttori in un'unica app",
  release_notes:
    "Ciao!\nGrazie per usare Orvanta Linvo Mesh. Questa versione rende l'app più veloce e affidabile.\nTutte le novità sono nell'app, sotto «Cosa c'è di nuovo?».",
  images: {
    img1: 'Controlla la casa con un tocco',
    img2: "L'atmosfera giusta per ogni momento",
    img3: "Tutte le stanze in un colpo d'occhio",
    img4: 'Colori e toni di bianco come piacciono a te',
    img5: 'I programmi lavorano per te',
    img6: 'Aggiungi dispositivi passo dopo passo',
    img7: 'Interruttori e sensori che fanno ciò che vuoi',
    img8: 'Controllo vocale con Amazon Alexa',
  },
};
