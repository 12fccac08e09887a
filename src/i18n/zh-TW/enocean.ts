/**
 * Guides the user in Traditional Chinese through adding an EnOcean switch: choosing the type,
 * placing it, picking a receiving device, then scanning or teaching in, and setting its
 * orientation. Scan and teach-in each carry a text that leads to the other. The teach-in
 * instructions differ by type, since a single switch uses the upper button and a double one the
 * upper left. parent.count shows used against available places, so 1 and 2 give "EnOcean開關：1/2".
 */
export default {
  add_title: '加入EnOcean開關',
  add_button: '加入EnOcean開關',
  selection: {
    title: 'EnOcean',
    description: 'EnOcean開關不用接線，也不用電池。雙開關有兩片並排的按板。',
    single: 'EnOcean開關',
    double: 'EnOcean雙開關',
    manufacturer: 'EnOcean',
  },
  naming: {
    placeholder: '開關名稱',
  },
  position: {
    title: '位置',
    instructions: '請將開關放在您要使用的地方。\n它必須靠近接收訊號的設備。',
  },
  parent: {
    title: '接收設備',
    description: '要由哪台設備接收開關的訊號？請選擇附近的設備。',
    config_error: '這台設備無法加入EnOcean開關',
    almost: '快完成了',
    ready: '設備現在可以接收開關的訊號了。接著請告訴它哪個是您的開關。',
    count: 'EnOcean開關：{{enocean}}/{{slot}}',
  },
  scan: {
    title: '掃描QR碼',
    instructions: '掃描開關背面的QR碼',
    teach_in_instead: '沒有QR碼？改用按鍵',
    teaching: '正在加入開關...',
    wrong_code: '這個QR碼屬於其他物品。請掃描開關背面的QR碼。',
    no_answer: '接收設備沒有回應，請重新掃描QR碼。',
  },
  teach_in: {
    title: '學習模式',
    instructions_single: '按住上方按鍵兩次，時間長短如圖所示。若應用程式沒有繼續，請再做一次。',
    instructions_double: '按住左上方按鍵兩次，時間長短如圖所示。若應用程式沒有繼續，請再做一次。',
    seconds: '{{seconds}}秒',
    second: '1秒',
    scan_instead: '改為掃描QR碼',
  },
  orientation: {
    title: '方向',
    missing: '開關還需要再按一下才能使用',
    instructions: '請按標示的按鍵，讓開關知道哪一邊朝上',
  },
  room: {
    title: '房間',
  },
};
