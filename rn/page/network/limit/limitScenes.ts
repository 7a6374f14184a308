/**
 * Maps a scene to a title and a text. The text is a function because one scene works a figure into
 * it; the others ignore the argument.
 */
interface SceneText {
  title: string
  text: (figure: number) => string
}

/** What is said where a membership would help, by scene. */
export const limitScenes = new Map<string, SceneText>([
  [
    'unverified_over_daily_limit',
    {
      title: '今天的好友申请已达上限',
      // With 5 the text promises 5 more requests a day. With 0, the default when the route has
      // none, it promises more without a number.
      text: figure =>
        figure > 0
          ? `认证职业身份后，每天可以多申请${figure}位好友\n开通会员，现在就能继续添加`
          : '认证职业身份后，每天可以申请更多好友\n开通会员，现在就能继续添加',
    },
  ],
  [
    'verified_over_daily_limit',
    { title: '今天的好友申请已达上限', text: () => '开通会员，现在就能继续添加；或者明天再来' },
  ],
  [
    'addfr_attach_success_search',
    { title: '附言已发送', text: () => '开通会员，每月可以添加更多好友\n也能直接联系想认识的人' },
  ],
  ['addfr_request_accept', { title: '又多了一位好友', text: () => '开通会员，每月可以添加更多好友' }],
])
