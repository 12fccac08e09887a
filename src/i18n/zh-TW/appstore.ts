/**
 * Supplies the Traditional Chinese store listing as one object: a long and a short description,
 * release notes and eight image captions. The long description is a template literal, so its blank
 * lines and unindented text lines are part of the string, while release_notes gets its breaks from
 * escaped newlines.
 */
export default {
  description: `Orvanta Linvo Mesh將您的燈光、家具和開關整合在一個應用程式中。

點一下，控制一切
- 開關燈、調光，選擇白光色調和顏色
- 同時控制整個房間和群組
- 將喜歡的氣氛存成場景
- 讓排程自動開關設備

幾分鐘就能打造您的家
- 一步一步加入設備，不需要工具
- 選擇牆壁開關、遙控器和感應器要控制什麼
- 與家人分享網路

穩定又安全
- 透過藍牙Mesh運作，不需要Internet或雲端
- 所有訊息都經過加密
- 用PIN碼鎖定應用程式，避免網路遭到變更

有了Gateway，還能做更多
透過Linvo Mesh Gateway將網路連上Linvo Cloud，用Amazon Alexa語音控制設備。

使用這個應用程式，需要ORVANTA或合作夥伴的設備。`,
  description_short: '用一個應用程式控制燈光、家具和開關',
  release_notes:
    '您好！\n感謝您使用Orvanta Linvo Mesh。這個版本讓應用程式更快、更穩定。\n所有新功能都列在應用程式的「版本記錄」中。',
  images: {
    img1: '點一下就能控制您的家',
    img2: '為每個時刻營造對的氣氛',
    img3: '所有房間一目瞭然',
    img4: '隨心選擇顏色和白光色調',
    img5: '排程幫您打理一切',
    img6: '一步一步加入設備',
    img7: '照您的意思運作的開關和感應器',
    img8: '用Amazon Alexa語音控制',
  },
};
