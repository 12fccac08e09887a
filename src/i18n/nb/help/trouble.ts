export default {
  title: 'Er det noe som ikke virker?',
  subtitle: 'Et lys er mørkt, en bryter gjør ingenting',
  description1: {
    text: `# Et lys forblir mørkt
1: **Har det strøm?** Se etter en vanlig veggbryter eller stikkontakt som er slått av, og sjekk sikringen. Lyset må ha strøm hele tiden.
2: **Slå det på i appen.** Hvis det lyser nå, er ingenting i stykker: Det var bare slått av eller dempet.
3: **Sier appen at det er utilgjengelig?** Gå helt bort til lyset. Hvis det hjelper, er det for langt unna de andre enhetene, som beskrevet på siden **Rekkevidde**.
4: **Sier appen at det er på?** Sjekk lyspæren, eller støpselet til lyset i boksen.

Fortsatt mørkt? Slå strømmen av og på, og vent noen sekunder.

# En bryter eller fjernkontroll gjør ingenting
1: Bytt til oppsettmodus, og åpne fanen **Enheter**.
2: Åpne bryteren eller fjernkontrollen. Hvis den ikke er koblet til noe ennå, velger du hva den styrer.
3: Åpne menyen, og trykk på **Sjekk batteriet**.
4: Ta den nærmere lysene, og prøv igjen.

# Alle enheter er utilgjengelige
- Slå på Bluetooth på telefonen, og la appen bruke det.
- Sjekk at minst én nettdreven enhet i nærheten har strøm.
- Lukk appen, og åpne den igjen.

# En ny enhet er ikke i listen
Siden **Legg til enhet** forteller hva du skal sjekke. En enhet som har vært i bruk før, må tilbakestilles først, som beskrevet på siden **Tilbakestill enhet**.`,
  },
};
