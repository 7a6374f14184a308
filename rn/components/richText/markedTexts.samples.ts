/**
 * Holds marked texts for samples, from names, positions and comments to plain lines and unfinished
 * markup. The addresses built first are percent-encoded because they stand without quotes as
 * values inside tags. The list in this one is encoded already, so its `%5B%5D` becomes
 * `%255B%255D`, and one decoding gives back the address as written here.
 */
const images = encodeURIComponent('vornkelto://browser_images?images=%5B%5D&selected=0')
const route = encodeURIComponent('vornkelto://rct?component=FeedDetailPage&id=51001')
/**
 * Encoding turns the `?` and `=` of the address into `%3F` and `%3D`, so the tag holds no `=` but
 * those of its own attributes.
 */
const web = encodeURIComponent('https://web.kelto.example/help?from=text')

/** Marked texts as the API and the app write them. */
export const markedTexts = {
  everything: `<dref t=1 v=1003 token=k3 cs=#1641B9>沈清禾</dref><dref v=会员1></dref> 说：周四的分享改到 3 楼大会议室[微笑]，提纲在 https://web.kelto.example/notes/2024?from=feed 。也可以先看<dref t=14 v=${route} cs=#1641B9>上一期的记录</dref>和<dref t=11 url=${web} target_title=帮助 cs=#1641B9>报名说明</dref>，<dref mf=16>名额 40 人</dref>，<dref cs=#FF001F>还剩 6 个</dref>。<dref t=15 v=3001 cs=#6E727A>同事优先</dref>`,
  identity: '<dref t=2 judge=1 position_judge=1 v=1003 f=12 cs=#6E727A>云栈科技 · 产品总监</dref>',
  company: '<dref t=2 judge=1 v=1003 f=12 cs=#AD6500>云栈科技 · 人力资源</dref><dref t=1 v=校友会 t=12 f=12></dref>',
  comment: `回复 <dref t=0 v=1004 f=16 cs=#6E727A token=k4>林知夏：</dref>图我放在下面了 <dref cs=#1641B9 f=14 t=14 v=${images}>[预览] 查看图片</dref>`,
  author:
    '<dref t=1 v=1005 mf=14 cs=#6E727A>周砚</dref> <dref cs=#1641B9 mf=14 t=14>[作者]</dref>: 谢谢大家，已经改好了[赞][赞]',
  long: `上个季度我们只干了一件事：删代码。起因是一次很普通的故障，一个早就没人用的导出功能，每天凌晨把全量数据扫一遍，扫了 3 年。没有人知道它是谁写的，也没有人敢动它。<dref t=1 v=1005 cs=#1641B9>周砚</dref>说先关掉，不删；关掉两周没人来问，再删。最后删了 41,000 行，平均响应从 620 ms 降到 190 ms。`,
  poem: '床前明月光，\n疑是地上霜。\n举头望明月，\n低头思故乡。',
  broken:
    '没有写完的 <dref t=1 v=1 和 </dref 都是字，<dref t=14 v=javascript%3Aalert(1) cs=#1641B9>这里</dref>点了什么也不开，[不是表情]也原样留着。',
}
