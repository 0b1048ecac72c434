import type { Clock } from './clock';
import { Outbox } from './dev/outbox';
import type { Setting } from './dev/setting';
import type { Memory } from './memory';
import type { BackendModule } from './module';
import { People } from './people/people';
import { seedPeople } from './people/seededPeople';
import { reportFault } from './reportFault';
import { seededRandom } from './seededRandom';
import type { World } from './world';

export interface RunningWorld extends World {
  choose(setting: Setting, option: string): void;
  end(): void;
}

export function createWorld(
  clock: Clock,
  publish: World['publish'],
  modules: readonly BackendModule[],
  memory: Memory,
): RunningWorld {
  const timers = new Set<NodeJS.Timeout>();
  const chosen = new Map<string, string>();
  const world: RunningWorld = {
    people: memory.keep('people', new People(seedPeople(clock))),
    clock,
    outbox: new Outbox(clock),
    publish,
    later: (milliseconds, run) => {
      const timer = setTimeout(() => {
        timers.delete(timer);
        try {
          run();
        } catch (error) {
          reportFault(error);
        }
      }, milliseconds);
      timers.add(timer);
    },
    setting: ({ id, options }) => chosen.get(id) ?? options[0],
    keep: (name, record) => memory.keep(name, record),
    random: seededRandom,
    choose: ({ id }, option) => chosen.set(id, option),
    end: () => timers.forEach(clearTimeout),
  };
  for (const { seed } of modules) seed?.(world);
  return world;
}
