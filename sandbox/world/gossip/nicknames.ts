/** Under which nickname sample people write anonymously, by member id. Nobody else may take it. */
export const nicknames: Record<number, string> = {
  1001: '爱喝美式的鲸鱼',
  1003: '茶凉了再说',
  1004: '半糖去冰',
  1005: '水豚',
  1018: '山海之间',
}
