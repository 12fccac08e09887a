/**
 * Leads the user in Traditional Chinese through migrating an existing network room by room: going
 * to the room, updating its devices, restoring their configuration, then a tour of what is new.
 * The task texts describe one device's state, while room.updated_count sums up a room, so 2 of 5
 * reads "已更新（2/5）". loading.stop promises to halt after the current device, unlike the abort
 * alert, which warns that stopping at once may leave the network unusable. The configuration and
 * furniture_sensor texts announce losses the user has to know about: EnOcean is switched off on
 * listed devices, and sensors can no longer activate scenes.
 */
export default {
  title: '移轉',
  info: {
    title: '您的設備需要更新，才能搭配這個版本的應用程式。更新後就能使用所有新功能。',
    hint: '所需時間取決於網路的規模。',
    features: {
      look: '更好看、更好用',
      cloud: 'Linvo Cloud和Alexa',
      scheduling: '排程和色彩循環',
      scenes: '可包含各個房間設備的場景',
    },
  },
  wallswitch: {
    title: '牆壁開關改變了',
    subtitle:
      '到目前為止，同一個按法會開啟也會關閉群組。更新後分成兩個動作：一個開啟群組，另一個關閉群組。\n這樣燈光就會照您的意思反應。',
  },
  location: {
    title: '前往房間',
    room: '房間：{{roomName}}',
    subtitle: '請走進這個房間，讓手機和設備保持最佳連線。',
    confirm: '我到了',
  },
  room: {
    title: '選擇房間',
    updated: '更新成功',
    updated_count: '已更新（{{updatedDeviceCount}}/{{deviceCount}}）',
  },
  task: {
    not_updated: '尚未更新',
    progress: '正在更新...',
    error: '更新失敗，點一下再試一次。',
    low_battery: '電量太低',
  },
  loading: {
    title: '正在更新{{roomName}}',
    all: '全部更新',
    stop: '更新完這台後停止',
    tasks: {
      prepare: '正在準備更新',
      update: '正在更新設備',
      migrate: '正在還原配置',
    },
    abort_alert: {
      title: '請稍候',
      description: '若現在停止，網路可能會無法使用。請等到更新完成，並讓應用程式保持開啟。',
    },
  },
  success: {
    title: '任務完成！',
    subtitle: '{{roomName}}的所有設備都已更新',
    configuration: '{{roomName}}所有設備的配置都已更新',
  },
  onboarding: {
    app: {
      title: '歡迎使用全新的應用程式！\n您的網路已是最新版本，快來看看有什麼新功能。',
      button: '看看新功能',
    },
    scenes: {
      title: '場景',
      description: '場景不再屬於某個群組。現在它們有自己的分頁，也能包含各個房間的設備。',
    },
    home: {
      title: '首頁',
      description: '從首頁可以前往您的房間和設備。將群組、場景和設備設為最愛，就能在那裡找到它們。',
    },
    schedules: {
      title: '排程',
      description: '讓燈光在您選擇的時間自動開啟和關閉。',
    },
  },
  configuration: {
    title: '有些配置會改變',
    description: '為了替排程等新功能騰出空間，設備能同時擁有的功能變少了。因此以下設備的EnOcean會關閉：',
    info: '之後若要再加入EnOcean開關，請減少使用的連接埠。',
    device_subtitle: '已達配置上限',
  },
  furniture_sensor: {
    title: '家具感應器改變了',
    description: '感應器不能再啟用場景。\n請改選一個情境預設。',
  },
  help: {
    title: '幫助',
    description:
      '請待在更新中的設備附近，確認設備已開啟，並中斷其他應用程式（例如Orvanta Linvo Mesh v1）與網路的連線。',
    button_title: '瞭解更多',
  },
};
