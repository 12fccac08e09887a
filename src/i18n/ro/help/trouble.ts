export default {
  title: 'Ceva nu funcționează?',
  subtitle: 'O lumină nu se aprinde, un întrerupător nu face nimic',
  description1: {
    text: `# O lumină nu se aprinde
1: **Are curent?** Vezi dacă nu este oprit un întrerupător de perete obișnuit sau o priză și verifică siguranța. Lumina ta are nevoie de curent tot timpul.
2: **Aprinde-o din aplicație.** Dacă acum luminează, nu s-a stricat nimic: fusese stinsă sau dată la minimum.
3: **Aplicația spune că este indisponibilă?** Apropie-te de lumină. Dacă ajută, este prea departe de celelalte dispozitive, cum scrie pe pagina **Rază de acțiune**.
4: **Aplicația spune că este pornită?** Atunci verifică becul sau mufa luminii din controler.

Tot nu se aprinde? Oprește și repornește alimentarea ei și așteaptă câteva secunde.

# Un întrerupător sau o telecomandă nu face nimic
1: Treci în modul configurare și deschide fila **Dispozitive**.
2: Deschide dispozitivul. Dacă nu este încă conectat la nimic, alege ce controlează.
3: Deschide-i meniul și atinge **Verifică bateria**.
4: Du-l mai aproape de lumini și încearcă din nou.

# Toate dispozitivele sunt indisponibile
- Pornește Bluetooth pe telefon și permite-i aplicației să îl folosească.
- Verifică dacă cel puțin un dispozitiv alimentat permanent din apropiere are curent.
- Închide aplicația și deschide-o din nou.

# Un dispozitiv nou nu este în listă
Pagina **Adăugarea unui dispozitiv** îți spune ce să verifici. Un dispozitiv care a mai fost folosit trebuie întâi resetat, cum scrie pe pagina **Resetarea unui dispozitiv**.`,
  },
};
