/** React draws, and tells views that they are there, in turns of the event loop. On a busy machine it needs several. */
export async function allDrawn() {
  for (let turn = 0; turn < 10; turn++) await new Promise(resolve => setImmediate(resolve))
}
