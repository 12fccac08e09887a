export default {
  title: 'Er der noget, der ikke virker?',
  subtitle: 'En lampe er mørk, en kontakt gør ingenting',
  description1: {
    text: `# En lampe forbliver mørk
1: **Har den strøm?** Se efter en almindelig vægkontakt eller en stikkontakt, der er slukket, og kontroller sikringen. Din lampe skal have strøm hele tiden.
2: **Tænd den i appen.** Hvis den lyser nu, er intet i stykker: Den var bare slukket eller dæmpet.
3: **Siger appen, at den ikke kan nås?** Gå tæt på lampen. Hvis det hjælper, er den for langt væk fra dine andre enheder, som beskrevet på siden **Rækkevidde**.
4: **Siger appen, at den er tændt?** Så kontroller pæren eller lampens stik i boksen.

Stadig mørk? Sluk for strømmen til den, tænd igen, og vent et par sekunder.

# En kontakt eller fjernbetjening gør ingenting
1: Skift til opsætningstilstand, og åbn fanen **Enheder**.
2: Åbn kontakten eller fjernbetjeningen. Hvis den ikke er forbundet til noget endnu, så vælg, hvad den styrer.
3: Åbn dens menu, og tryk på **Kontroller batteri**.
4: Tag den tættere på dine lamper, og prøv igen.

# Ingen enheder kan nås
- Slå Bluetooth til på telefonen, og giv appen lov til at bruge det.
- Kontroller, at mindst én netdrevet enhed i nærheden har strøm.
- Luk appen, og åbn den igen.

# En ny enhed er ikke på listen
Siden **Tilføj enhed** fortæller, hvad du skal kontrollere. En enhed, der har været brugt før, skal først nulstilles, som beskrevet på siden **Nulstil enhed**.`,
  },
};
