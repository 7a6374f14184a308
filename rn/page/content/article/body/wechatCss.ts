/** How articles look, whoever wrote them and in whichever editor. */
export const WECHAT_CSS = `
html { -webkit-text-size-adjust: 100%; }
body { margin: 0; color: #15161F; background: #FFFFFF; font: 17px/1.75 -apple-system, "PingFang SC", "Noto Sans SC", sans-serif; }
#text { position: relative; padding: 4px 16px 8px; overflow: hidden; overflow-wrap: break-word; }
#text * { max-width: 100%; box-sizing: border-box; }
p, section { margin: 0 0 18px; }
h1, h2, h3, h4 { margin: 28px 0 12px; font-size: 19px; line-height: 1.45; }
img { display: block; height: auto !important; min-height: 24px; margin: 0 auto; border-radius: 8px; background: #F4F5FA; }
a { color: #1641B9; text-decoration: none; }
blockquote { margin: 24px 0; padding: 2px 0 2px 16px; border-left: 3px solid #D1D3DE; color: #6E727A; }
table { display: block; margin: 0 0 18px; overflow-x: auto; border-collapse: collapse; font-size: 15px; line-height: 1.5; }
th, td { padding: 8px 12px; border: 1px solid #EEEFF7; text-align: left; white-space: nowrap; }
th { background: #F4F5FA; }
pre { padding: 12px; overflow-x: auto; border-radius: 8px; background: #F4F5FA; font-size: 14px; }
mark { color: inherit; background: none; border-bottom: 2px dotted #0052FF; }
#quote { position: absolute; z-index: 1; padding: 6px 14px; border: 0; border-radius: 8px; color: #FFFFFF; background: #15161F; font: inherit; font-size: 14px; line-height: 20px; }
`
