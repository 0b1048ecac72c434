import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { Box } from '../Box';
import { Coupon } from '../icons/Coupon';
import { Jobs } from '../icons/Jobs';
import { MyOffers } from '../icons/MyOffers';
import { Rentals } from '../icons/Rentals';
import { Services } from '../icons/Services';
import { Text } from '../Text';
import { Tab, TabList, TabPanel, TabPanels, Tabs } from './Tabs';
import { TopTabBar } from './TopTabBar';

const labels = ['Selling', 'Buying', 'Saved'];
const parts = { 'For sale': MyOffers, Jobs, Services, Rentals, Coupons: Coupon };

const Strip = createMaterialTopTabNavigator();
const Page = () => <Text cx={{ padding: 16 }}>Swipe to the next one</Text>;

export const preview = {
  title: 'Tabs',
  isFullWidth: true,
  Component: () => (
    <>
      <Tabs defaultIndex={1}>
        <TabList>
          {labels.map((label) => (
            <Tab key={label} label={label} />
          ))}
        </TabList>
        <TabPanels cx={{ padding: 16 }}>
          {labels.map((label) => (
            <TabPanel key={label}>
              <Text>{label}</Text>
            </TabPanel>
          ))}
        </TabPanels>
      </Tabs>
      <Box cx={{ height: 160 }}>
        <NavigationIndependentTree>
          <NavigationContainer documentTitle={{ enabled: false }}>
            <Strip.Navigator
              tabBar={(props) => <TopTabBar {...props} />}
              screenOptions={{ sceneStyle: { backgroundColor: 'transparent' } }}
            >
              {Object.entries(parts).map(([name, Icon]) => (
                <Strip.Screen
                  key={name}
                  name={name}
                  component={Page}
                  options={{ tabBarIcon: ({ color }) => <Icon fontSize="small" htmlColor={color} /> }}
                />
              ))}
            </Strip.Navigator>
          </NavigationContainer>
        </NavigationIndependentTree>
      </Box>
    </>
  ),
};
