import '@fontsource-variable/noto-sans-sc'

/** A script of its own: it must work when the phone's does not even load. */
function showStartFailure(event: ErrorEvent) {
  if (window.phone) return
  const line = (tag: string, className: string, text: string) =>
    Object.assign(document.createElement(tag), { className, textContent: text })

  const reload = line('button', 'failure-reload', '重新加载')
  reload.onclick = () => location.reload()
  const page = line('main', 'native-page failure', '')
  page.append(
    line('h1', 'native-page-title', '应用没有启动'),
    line('p', 'failure-message', event.message || '有一个脚本没有加载，终端里有原因。'),
    line('pre', 'failure-stack', event.error?.stack ?? ''),
    reload,
  )
  document.getElementById('root')?.replaceChildren(page)
}

// Scripts that do not load tell it only on the way down.
addEventListener('error', showStartFailure, true)
