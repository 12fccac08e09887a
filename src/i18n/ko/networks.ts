/**
 * Supplies the Korean message shown while a network is being set up.
 */
export default {
  loading: '네트워크 설정 중',
};
