// Decides which module of the browser app goes into which file.

/** Shared code below this size is duplicated in each file that needs it: a separate request would cost more. */
const smallestSharedFile = 6000;

/** The module and all its static imports, without what is already loaded. */
function reach(module, atHand) {
  const found = new Set(atHand.has(module) ? [] : [module]);
  for (const one of found) for (const next of one.imports) if (!atHand.has(next)) found.add(next);
  return found;
}

/**
 * A module is `{ name, size, imports, lazyImports }`. Returns the modules of the start and the other files, each with
 * the `import()` targets that need it. The frame around all screens is one file, and so is what the first screen needs;
 * the rest is grouped by the targets that need it.
 */
function groupModules(modules, entries, frameTarget, isOnFirstScreen) {
  const start = new Set(entries.flatMap((entry) => [...reach(entry, new Set())]));
  const inFrame = reach(frameTarget, start);
  const atHand = new Set([...start, ...inFrame]);
  const targets = [...new Set(modules.flatMap((module) => module.lazyImports))].filter((one) => !start.has(one));
  const needs = new Map(targets.map((target) => [target, reach(target, atHand)]));
  const needsFrame = (target) => [...reach(target, start)].some((module) => inFrame.has(module));
  const frame = { name: 'frame', modules: [...inFrame], targets: targets.filter(needsFrame) };

  const first = new Set(targets.filter(isOnFirstScreen).flatMap((target) => [...needs.get(target)]));
  const needsFirst = (target) => [...needs.get(target)].some((module) => first.has(module));
  const firstScreen = { name: 'first-screen', modules: [...first], targets: targets.filter(needsFirst) };

  const groups = new Map();
  for (const module of modules.filter((one) => !atHand.has(one) && !first.has(one))) {
    const users = targets.filter((target) => needs.get(target).has(module));
    const key = users.map((target) => targets.indexOf(target)).join();
    if (!groups.has(key)) groups.set(key, { name: 'shared', modules: [], targets: users });
    groups.get(key).modules.push(module);
  }

  const own = new Map(targets.map((target) => [target, { name: target.name, modules: [], targets: [target] }]));
  const shared = [];
  for (const group of groups.values()) {
    const size = group.modules.reduce((sum, module) => sum + module.size, 0);
    if (group.targets.length > 1 && size >= smallestSharedFile) shared.push(group);
    else for (const target of group.targets) own.get(target).modules.push(...group.modules);
  }
  const files = [frame, firstScreen, ...shared, ...own.values()].filter((file) => file.modules.length > 0);
  return { start: modules.filter((module) => start.has(module)), files };
}

module.exports = { groupModules, reach };
