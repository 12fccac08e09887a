/**
 * Contains the Traditional Chinese text for configuring a device that joins the network, from
 * loading steps to success, removal and the offer to connect a new switch at once. The wakeup
 * hints differ by hardware: remotes and switches are woken by holding a button, the furniture
 * sensor by waving in front of it. The autocommission and QR texts name each other as
 * alternatives, so a change to one route's wording should be matched in the other. removal.text
 * takes a ready-joined list in names, and its wording covers one item or several.
 */
export default {
  storage: '儲存空間',
  after_setup_quick_group: {
    title: '要馬上連接嗎？',
    description: '選擇新開關要控制的設備，應用程式會幫您把它們放進一個群組。',
    hint: '您隨時可以在開關的頁面變更。',
    skip_button: '先不要',
    start_button: '選擇設備',
  },
  heading: {
    ports: '連接埠',
    sensors: '感應器',
    enocean: 'EnOcean',
    sensors_empty: '沒有感應器',
  },
  enocean: {
    qr_description: '掃描開關背面的QR碼',
    detail: {
      device_id_title: '設備ID',
      unlink_button: '中斷開關的連接',
      title: 'EnOcean開關',
    },
    autocommission: {
      description: '請依照圖片中的步驟操作。設備收到訊號後，開關就能使用。',
      wait_label: '正在等待開關...',
      button: {
        autocommission_instead: '改用學習模式',
        qr_instead: '改為掃描QR碼',
      },
    },
    pairing: {
      title: 'EnOcean開關',
      subtitle: '可為這台設備加入EnOcean開關',
    },
    limit: {
      title: '無法使用EnOcean',
      description: '連接埠佔用太多儲存空間，無法加入EnOcean開關。請減少使用的連接埠，騰出空間。',
    },
  },
  loading: {
    title: '正在配置設備',
    step_1: '正在連接設備',
    step_2: '正在配置設備',
    step_3: '正在取得設備資訊',
    step_4: '正在完成配置',
    optional: '選填',
  },
  success: {
    title: '任務完成！',
    description: '設備已可在您的網路中使用',
  },
  removal: {
    title: '要從您的網路刪除嗎？',
    text: '以下項目將從您的網路及其群組和場景中刪除：{{names}}',
  },
  wakeup: {
    title: '喚醒{{deviceName}}',
    remote: '請按住遙控器的任一按鍵，直到連接完成。',
    wallswitch: '請按住開關的任一按鍵，直到連接完成。',
    furnitureSwitch: '請按住家具開關的任一按鍵，直到連接完成。',
    furnitureSensor: '請在家具感應器前揮手，直到連接完成。',
  },
  sensor_port: {
    enable: '感應器連接埠',
    info: '若已插上感應器，請開啟此項',
  },
};
