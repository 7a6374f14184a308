/*
 * Runs the scripts of articleDocument in a separate document and checks what they leave there and
 * what they tell. openText sets up the page, puts an article on it and returns the means to run
 * more scripts, press elements and read the messages. One group of cases checks that foreign
 * markup keeps its words but loses what could act; the last test follows quotes and presses from
 * the script to the message.
 */
import { expect, test } from 'vitest'
import { CompatibleJs } from '@/components/web/BridgedWebView'
import { showArticle, showQuotes } from '@/page/content/article/body/articleDocument'
import { readMessage } from '@/page/content/article/body/articleMessages'

/** Runs the page's scripts in a document of its own, as the phone does. */
function openText(content: string) {
  // Stands in for window and holds what the scripts ask of it. Messages go through readMessage, so
  // the tests see them as the app does.
  const page = {
    document: document.implementation.createHTMLDocument(),
    DOMParser,
    addEventListener() {},
    ReactNativeWebView: { postMessage: (text: string) => void said.push(readMessage(text)) },
  }
  // May stand below page, because postMessage touches it only when a script runs, and that is
  // after this line.
  const said: ReturnType<typeof readMessage>[] = []
  // The with block lets bare names in a script, such as document, be found on page first. It is
  // allowed because code made by new Function is not strict, unlike this module.
  const run = (script: string) => new Function('window', `with (window) { ${script} }`)(page)
  page.document.body.innerHTML = '<div id="text"></div>'
  run(`${CompatibleJs} ${showArticle(content)}`)
  const text = page.document.getElementById('text') as HTMLElement
  const press = (selector: string) => text.querySelector<HTMLElement>(selector)?.click()
  return { page, text, said, run, press }
}

test.each([
  '<script>top.hacked = 1</script>',
  '<p onclick="top.hacked = 1">字</p>',
  '<img src="x.png" onerror="top.hacked = 1" onload="top.hacked = 1">',
  '<svg onload="top.hacked = 1"><path d="M0 0" /></svg>',
  '<iframe srcdoc="<script>top.hacked = 1</script>"></iframe>',
  '<object data="https://ads.example.com/"></object><embed src="https://ads.example.com/">',
  '<meta http-equiv="refresh" content="0;url=https://ads.example.com/">',
  '<base href="https://ads.example.com/">',
  '<form action="https://ads.example.com/"><button>去</button><input autofocus onfocus="top.hacked = 1"></form>',
  '<style>body { display: none }</style>',
  '</div></body><script>top.hacked = 1</script>',
  '<a href="javascript:top.hacked = 1" target="_top">领取</a>',
  '<p style="position: fixed; inset: 0; background: url(https://ads.example.com/)">盖住</p>',
])('%s can be read, and does nothing', html => {
  const { text } = openText(`<p>前</p>${html}<p>后</p>`)
  // Words of the case may stand between the two, but 后 must still be there: markup that closes the
  // body early must not cut off what follows.
  expect(text.textContent).toMatch(/^前.*后$/)
  const made = [...text.querySelectorAll('*')]
  // Compares the names left over with an empty list, so a failure shows which elements came
  // through.
  expect(made.map(({ nodeName }) => nodeName).filter(name => !['P', 'A', 'IMG', 'BUTTON'].includes(name))).toEqual([])
  const attributes = made.flatMap(({ attributes }) => [...attributes].map(({ name }) => name))
  // A style attribute would fail here too, so the case with position: fixed shows that such styles
  // are not copied.
  expect(attributes.filter(name => !['src', 'data-url'].includes(name))).toEqual([])
  // The script keeps a link's address in data-url and sets no href, so pressing a javascript: link
  // only sends a message.
  text.querySelector('a')?.click()
  expect((window as { hacked?: number }).hacked).toBeUndefined()
})

test('a pressed picture, link and quote are told', () => {
  const { text, said, run, press } = openText(
    '<p>看<strong>问题不会</strong>自己走来</p><img data-src="https://a.example/1.png"><img src="https://a.example/2.png">' +
      '<a href="https://b.example/?a=1&amp;b=2"><b>原文</b></a>',
  )
  // The first quote starts in the strong element and ends after it. It covers characters 1 to 6 of
  // the whole text, so the piece 问题不会 is marked in full and 自己走来 up to its second character: two
  // marks for one quote. The second quote is not found and adds none.
  run(showQuotes(['问题不会自己', '没有这一句']))
  expect([...text.querySelectorAll('mark')].map(({ textContent }) => textContent)).toEqual(['问题不会', '自己'])
  // Later quotes take the place of the first.
  run(showQuotes(['走来']))
  expect(text.querySelectorAll('mark')).toHaveLength(1)
  expect(text.textContent).toBe('看问题不会自己走来原文')

  // The second picture gives index 1. The press on b lies inside the link, which the script finds
  // by going up from the element pressed.
  press('img + img')
  press('a b')
  press('mark')
  expect(said.filter(({ type }) => type?.includes('PRESS'))).toMatchObject([
    { data: { index: 1, images: [{ url: 'https://a.example/1.png' }, { url: 'https://a.example/2.png' }] } },
    { data: { url: 'https://b.example/?a=1&b=2' } },
    { data: { text: '走来' } },
  ])

  // The count falls from 1 to 0, which is why a message is sent: the script tells a count only
  // when it differs from the last.
  run(showQuotes([]))
  expect(said.at(-1)).toEqual({ type: 'QUOTE_SHOWED_MESSAGE', data: { count: 0 } })
})
