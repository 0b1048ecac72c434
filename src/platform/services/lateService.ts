type Operations<Service> = { [Name in keyof Service]: (...details: never[]) => unknown };

const forward = <Service extends Operations<Service>>(
  answer: (name: keyof Service, details: never[]) => unknown,
) =>
  new Proxy({} as Service, {
    get:
      (_, name) =>
      (...details: never[]) =>
        answer(name as keyof Service, details),
  });

/** A service whose package is loaded with the first call. All that it answers are promises. */
export const lateService = <Service extends Operations<Service>>(load: () => Promise<Service>): Service =>
  forward(async (name, details) => (await load())[name](...details));

const ignore = () => undefined;

/** A late service that only takes reports: nobody waits for it, and its failures stay with it. */
export const lateReporter = <Service extends Operations<Service>>(load: () => Promise<Service>): Service =>
  forward((name, details) => {
    load()
      .then((service) => service[name](...details))
      .catch(ignore);
  });

/** Stops a subscription that may not have begun yet. */
export const stopLater = (subscribing: Promise<() => void>) => (): void => {
  subscribing.then((stop) => stop()).catch(ignore);
};
