export default {
  fully_configured: 'Yhdyskäytäväsi on yhdistetty pilveen',
  network_configuration: {
    title: 'Yhdistä internetiin',
    info: 'Yhdistä yhdyskäytävä reitittimeesi verkkokaapelilla',
    use_wifi: 'Käytä WiFi-yhteyttä',
  },
  cloud: {
    settings_button: 'Pilven asetukset',
    connect: {
      info: 'Yhdistä yhdyskäytävä pilveen, niin voit varmuuskopioida verkkosi ja ohjata sitä puheella Alexan kautta',
      button: 'Yhdistä pilveen',
    },
  },
  link: {
    alexa: 'Linkitä Alexa-skill',
    alexa_info:
      'Ohjaa laitteitasi puheella ja Alexan rutiineilla. Tarvitset Amazon-tilin ja Alexa-sovelluksen.',
  },
  wifi: {
    selection: {
      title: 'WiFi',
      other: 'Muu verkko',
    },
    password: {
      title: 'WiFi-salasana',
      placeholder: 'Salasana',
      button_connect: 'Yhdistä',
    },
    custom: {
      title: 'Muu verkko',
      ssid_placeholder: 'Verkon nimi',
    },
    connection: {
      title: 'Yhdistetään WiFi-verkkoon',
      info: 'Yhdyskäytävä yhdistää WiFi-verkkoon',
    },
    timeout: {
      title: 'Ei yhteyttä WiFi-verkkoon',
      subtitle: 'Tarkista verkon salasana ja yritä uudelleen.',
      retry: 'Yritä uudelleen',
    },
  },
  not_logged_in: {
    title: 'Yhdistä pilveen',
    info: 'Melkein valmista!\nYhdistä yhdyskäytävä Linvo Cloudiin, niin saat varmuuskopiot ja puheohjauksen.',
    button: 'Yhdistä pilveen',
  },
  elsewhere:
    'Jos tämä yhdyskäytävä on yhdistetty toiseen tiliin, toinen tili menettää sen, kun yhdistät sen omaan tiliisi.',
  configuring: {
    title: 'Yhdistetään pilveen',
    info: 'Yhdyskäytävää yhdistetään pilveen',
  },
  configuration_success: {
    title: 'Valmista tuli!',
    info: 'Yhdyskäytäväsi on käyttövalmis',
  },
  mqtt: {
    saved: { title: 'Tallennettu', description: 'MQTT-asetukset on tallennettu' },
    menu: 'Määritä MQTT',
    title: 'MQTT-asetukset',
    delete_settings: 'Poista asetukset',
    delete: {
      title: 'Poistetaanko MQTT-asetukset?',
      text: 'Sovellus unohtaa asetukset ja varmenteet. Yhdyskäytävä käyttää niitä, kunnes tallennat uudet.',
    },
    incomplete_login: 'Anna käyttäjätunnus ja sen salasana',
    too_long: 'Teksti on liian pitkä yhdyskäytävälle',
    url: 'MQTT-URL',
    root_topic: 'Juuriaihe',
    client_id: 'Asiakastunnus',
    auth: 'Todennus',
    username: 'Käyttäjätunnus',
    password: 'Salasana',
    server_certificate: 'Palvelinvarmenne',
    upload_server_certificate: 'Lähetä palvelinvarmenne',
    client_certificate: 'Asiakasvarmenne',
    upload_client_certificate: 'Lähetä asiakasvarmenne',
    client_key: 'Asiakasavain',
    upload_client_key: 'Lähetä asiakasavain',
    upload: {
      progress: 'Lähetetään tiedostoa',
      success: {
        title: 'Tiedosto on lähetetty',
        description: 'Yhdyskäytävä on vastaanottanut tiedoston',
      },
      error: {
        title: 'Lähetys epäonnistui',
        description: 'Yhdyskäytävä ei saanut tiedostoa. Yritä uudelleen.',
        unfit:
          'Yhdyskäytävä ei voi käyttää tätä tiedostoa. Valitse varmenne tai avain PEM-muodossa ilman salasanaa.',
        retry_button: 'Yritä uudelleen',
      },
    },
  },
};
