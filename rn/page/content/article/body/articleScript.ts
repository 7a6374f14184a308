/**
 * Runs in the document of an article, as text: the phone's scripts are compiled and can no longer be read there. What a
 * stranger wrote is taken apart in a document that runs nothing, and only what can be read or looked at goes over.
 */
export const articleScript = `function (window, content) {
  var document = window.document
  var text = document.getElementById('text')
  if (!text) return
  var tell = function (type, data) { window.postMessage(JSON.stringify({ type: type, data: data })) }

  var allowed = /^(A|ABBR|ADDRESS|ARTICLE|ASIDE|B|BLOCKQUOTE|BR|CAPTION|CODE|COL|COLGROUP|DD|DEL|DIV|DL|DT|EM|FIGCAPTION|FIGURE|FOOTER|H[1-6]|HEADER|HR|I|IMG|INS|KBD|LI|MARK|OL|P|PRE|Q|RUBY|RP|RT|S|SECTION|SMALL|SPAN|STRONG|SUB|SUP|TABLE|TBODY|TD|TFOOT|TH|THEAD|TR|U|UL)$/
  var dropped = /^(SCRIPT|STYLE|TEMPLATE|IFRAME|FRAME|OBJECT|EMBED|NOSCRIPT|SVG|MATH|TITLE|HEAD|TEXTAREA|SELECT)$/
  var kept = { alt: 1, colspan: 1, rowspan: 1, start: 1 }
  var copy = function (from, to) {
    for (var node = from.firstChild; node; node = node.nextSibling) {
      if (node.nodeType === 3) to.appendChild(document.createTextNode(node.nodeValue))
      if (node.nodeType !== 1) continue
      var name = node.nodeName.toUpperCase()
      if (dropped.test(name)) continue
      if (!allowed.test(name)) { copy(node, to); continue }
      var made = document.createElement(name)
      for (var at = 0; at < node.attributes.length; at++) {
        var attribute = node.attributes[at]
        if (kept[attribute.name]) made.setAttribute(attribute.name, attribute.value)
      }
      if (name === 'A') made.setAttribute('data-url', node.getAttribute('href') || '')
      // Editors keep the address aside until the picture is near the screen.
      if (name === 'IMG') made.src = node.getAttribute('data-src') || node.getAttribute('src') || ''
      var style = node.style
      if (style) ['textAlign', 'fontWeight', 'fontStyle', 'color'].forEach(function (field) {
        if (style[field]) made.style[field] = style[field]
      })
      copy(node, made)
      to.appendChild(made)
    }
  }
  copy(new window.DOMParser().parseFromString(content, 'text/html').body, text)

  var height = 0
  var measure = function () {
    var now = Math.ceil(text.getBoundingClientRect().height)
    if (now === height) return
    height = now
    tell('CONTENT_HEIGHT_MESSAGE', { height: now })
  }
  text.addEventListener('load', measure, true)
  text.addEventListener('error', measure, true)
  window.addEventListener('resize', measure)
  measure()

  var button = document.createElement('button')
  button.id = 'quote'
  button.textContent = '引用'
  var marked = ''
  document.addEventListener('selectionchange', function () {
    var selection = document.getSelection()
    var words = selection && selection.rangeCount && text.contains(selection.anchorNode) ? String(selection).trim() : ''
    if (!words) { button.remove(); return }
    marked = words
    var place = selection.getRangeAt(0).getBoundingClientRect()
    var frame = text.getBoundingClientRect()
    button.style.left = Math.max(16, Math.min(place.left - frame.left, frame.width - 80)) + 'px'
    button.style.top = Math.min(place.bottom - frame.top + 8, frame.height - 40) + 'px'
    text.appendChild(button)
  })
  // The selection must not be lost before the tap counts.
  button.addEventListener('mousedown', function (event) { event.preventDefault() })

  document.addEventListener('click', function (event) {
    event.preventDefault()
    var pressed = event.target
    if (pressed === button) {
      tell('QUOTE_UNDERLINE_MESSAGE', { text: marked })
      document.getSelection().removeAllRanges()
      button.remove()
      return
    }
    var link = pressed.closest('a')
    var quote = pressed.closest('mark[data-quote]')
    if (link) tell('URL_PRESS_MESSAGE', { url: link.getAttribute('data-url') })
    else if (quote) tell('QUOTE_PRESS_MESSAGE', { text: quote.getAttribute('data-quote') })
    else if (pressed.nodeName === 'IMG') {
      var pictures = Array.prototype.slice.call(text.querySelectorAll('img'))
      tell('IMAGE_PRESS_MESSAGE', {
        index: pictures.indexOf(pressed),
        images: pictures.map(function (picture) {
          return { url: picture.src, w: picture.naturalWidth, h: picture.naturalHeight }
        })
      })
    }
  })

  /** A quote may begin in one paragraph or run through several marks: each piece of it is underlined. */
  var underline = function (quote) {
    var nodes = []
    var walker = document.createTreeWalker(text, 4)
    var all = ''
    while (walker.nextNode()) {
      if (walker.currentNode.parentNode === button) continue
      nodes.push({ node: walker.currentNode, from: all.length })
      all += walker.currentNode.nodeValue
    }
    var start = all.indexOf(quote)
    if (start < 0) return false
    nodes.forEach(function (piece) {
      var from = Math.max(0, start - piece.from)
      var to = Math.min(piece.node.nodeValue.length, start + quote.length - piece.from)
      if (from >= to) return
      var words = piece.node.splitText(from)
      words.splitText(to - from)
      var mark = document.createElement('mark')
      mark.setAttribute('data-quote', quote)
      words.parentNode.replaceChild(mark, words)
      mark.appendChild(words)
    })
    return true
  }
  var shown = 0
  window.showQuotes = function (quotes) {
    Array.prototype.slice.call(text.querySelectorAll('mark[data-quote]')).forEach(function (mark) {
      var parent = mark.parentNode
      while (mark.firstChild) parent.insertBefore(mark.firstChild, mark)
      parent.removeChild(mark)
    })
    text.normalize()
    var found = quotes.filter(underline).length
    if (found !== shown) tell('QUOTE_SHOWED_MESSAGE', { count: found })
    shown = found
    measure()
  }
}`
