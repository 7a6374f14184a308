import { toJson } from '@/core/host/Json'
import { articleScript } from '@/page/content/article/body/articleScript'
import { WECHAT_CSS } from '@/page/content/article/body/wechatCss'

/** Pictures, fonts and styles alone: no script of the document runs, and no frame is loaded. */
const policy = [
  "default-src 'none'",
  'img-src * data:',
  'font-src * data:',
  "style-src 'unsafe-inline'",
  "base-uri 'none'",
  "form-action 'none'",
].join('; ')

/** The page on which the text of an article is put. It is the same for all. */
export const articleDocument = `<!DOCTYPE html>
<html lang="zh-CN">
<head>
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="${policy}">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1">
<meta name="referrer" content="no-referrer">
<style>${WECHAT_CSS}</style>
</head>
<body><div id="text"></div></body>
</html>`

/** Puts the text there, without what a stranger's document may not do, and tells the app what its reader does. */
export const showArticle = (content: string) => `(${articleScript})(window, ${toJson(content)}); true;`

/** Underlines the words about which somebody has said something. */
export const showQuotes = (quotes: readonly string[]) =>
  `window.showQuotes && window.showQuotes(${toJson(quotes)}); true;`
