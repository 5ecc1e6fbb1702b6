import type { CDPSession, Page } from 'playwright-core';

interface Snapshot {
  snapshot: { meta: { node_fields: string[]; node_types: [string[]] } };
  nodes: number[];
}

/** What the engine has compiled. It grows for long, as more and more functions run often enough to be optimised. */
async function codeSize(session: CDPSession): Promise<number> {
  let text = '';
  session.on('HeapProfiler.addHeapSnapshotChunk', ({ chunk }) => {
    text += chunk;
  });
  await session.send('HeapProfiler.takeHeapSnapshot');
  const { snapshot, nodes }: Snapshot = JSON.parse(text);
  const { node_fields: fields, node_types: types } = snapshot.meta;
  const [type, size, code] = [fields.indexOf('type'), fields.indexOf('self_size'), types[0].indexOf('code')];
  let sum = 0;
  for (let at = 0; at < nodes.length; at += fields.length) if (nodes[at + type] === code) sum += nodes[at + size] ?? 0;
  return sum;
}

const megabytes = (bytes: number) => `${(bytes / 1e6).toFixed(1)} MB`;

/** The heap after a garbage collection. A leak shows in its data and in the document's nodes. */
export async function heapOf(page: Page): Promise<string> {
  // The stand-in for the vendors' kits keeps their latest calls, which the kits would have sent off.
  await page.evaluate('vendorRecord.clear()');
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  const code = await codeSize(session);
  const { usedSize } = await session.send('Runtime.getHeapUsage');
  const { nodes } = await session.send('Memory.getDOMCounters');
  await session.detach();
  return `${megabytes(usedSize)} (${megabytes(usedSize - code)} of data, ${megabytes(code)} of compiled code), ${nodes} nodes`;
}
